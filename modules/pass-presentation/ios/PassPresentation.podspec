Pod::Spec.new do |s|
  s.name = 'PassPresentation'
  s.version = '1.0.0'
  s.summary = 'Keeps the wallet away while a ticket shows'
  s.author = 'Orv'
  s.homepage = 'https://example.org'
  s.platforms = { :ios => '16.4' }
  s.source = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
end

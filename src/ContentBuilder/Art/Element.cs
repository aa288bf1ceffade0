namespace ContentBuilder.Art;

/// <summary>The five block and hero colours.</summary>
internal enum Element { Red, Green, Blue, Yellow, Purple }

namespace ContentBuilder.Illustrations.People;

/// <summary>What a hand does. Open: fingers spread. Soft: fingers together, as it lies on something or offers something.</summary>
internal enum Hand { Fist, Open, Soft, Pointing }

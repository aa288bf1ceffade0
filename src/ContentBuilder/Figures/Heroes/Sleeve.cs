namespace ContentBuilder.Figures.Heroes;

/// <summary>What covers an arm.</summary>
internal enum Sleeve { Long, Short, Puff, Plate, Wide, Bare }

namespace ContentBuilder.Figures;

/// <summary>A monster is a body build, one colour and an attitude. Looks right, like heroes; the battle flips it.</summary>
internal sealed record Monster(string Name, Build Build, string Skin, string Accent, string Eyes = "#E8434A", bool Boss = false);

namespace ContentBuilder.Atlases;

/// <summary>The four edges of a nine-slice picture.</summary>
internal readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public Border(float all) : this(all, all, all, all) { }

    public bool IsEmpty => this == default;
}

using ContentBuilder.Atlases;

namespace ContentBuilder.Steps;

/// <summary>Paints the sprites and packs them into pages.</summary>
internal sealed class AtlasStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content)
    {
        var names = AtlasBook.All.SelectMany(atlas => atlas.Sprites()).GroupBy(sprite => sprite.Name, StringComparer.OrdinalIgnoreCase);
        if (names.FirstOrDefault(name => name.Skip(1).Any()) is { } twice)
            throw new InvalidOperationException($"two sprites are called '{twice.Key}': rename one in src/ContentBuilder/Atlases");
        return AtlasBook.All.Select(atlas => new Job($"atlas/{atlas.Name}", output => AtlasWriter.Write(atlas, output)) { IsStampedByUse = true });
    }
}

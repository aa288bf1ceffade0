namespace ContentBuilder.Steps;

/// <summary>Paints the sprites and packs them into pages.</summary>
internal sealed class AtlasStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content) => [];
}

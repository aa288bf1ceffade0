namespace ContentBuilder.Places;

/// <summary>Something that stands on the ground.</summary>
/// <param name="Paint">Draws it with its foot at (0, 0).</param>
/// <param name="Half">Half its width; 0 for what hangs and throws no shadow on the ground.</param>
/// <param name="High">Its height.</param>
internal sealed record Thing(Action<Easel, Phrase> Paint, float Half, float High)
{
    /// <summary>For a thing that looks the same whatever its line says.</summary>
    public Thing(Action<Easel> paint, float half, float high) : this((e, _) => paint(e), half, high)
    {
    }
}

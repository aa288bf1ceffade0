namespace QvApiModels.InGameVerifier;

/// <summary>
/// One input that a player made in a puzzle. For a swap the values are the ids of the two blocks, for a tap the id of the block, for a helper
/// its id, the boost's id and the boost's slot.
/// </summary>
public sealed class InGameStep
{
    public InputCommandType CommandType { get; set; }
    public uint Value1 { get; set; }
    public uint Value2 { get; set; }
    public uint Value3 { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}

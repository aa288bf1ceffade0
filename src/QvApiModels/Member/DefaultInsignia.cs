/*
 * Holds the four chosen parts of a player's look; Insignia extends it with the unlocked choices.
 */
namespace QvApiModels.Member;

/// <summary>How a player appears to others.</summary>
public class DefaultInsignia
{
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public int FlagMetaId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}

/*
 * Carries new insignia choices; each id is nullable, so a part left out differs from id 0.
 */
namespace QvApiModels.Member;

/// <summary>The body of POST /insignia/.</summary>
public sealed class InsigniaModifyRequest
{
    public int? ThumbnailMetaId { get; set; }
    public int? FrameMetaId { get; set; }
    public int? TitleMetaId { get; set; }
    public int? FlagMetaId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}

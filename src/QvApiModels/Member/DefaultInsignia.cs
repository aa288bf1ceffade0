namespace QvApiModels.Member;

public class DefaultInsignia
{
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public int FlagMetaId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}

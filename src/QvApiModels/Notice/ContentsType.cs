namespace QvApiModels.Notice;

/// <summary>What a block of a notice holds.</summary>
public enum ContentsType
{
    Text = 0,
    Image = 1,
    Url = 2,
}

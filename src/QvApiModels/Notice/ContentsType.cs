namespace QvApiModels.Notice;

public enum ContentsType
{
    Text = 0,
    Image = 1,
    Url = 2,
}

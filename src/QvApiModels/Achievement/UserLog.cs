namespace QvApiModels.Achievement;

public sealed class UserLog
{
    public int? NumVal1 { get; set; }
    public int? NumVal2 { get; set; }
    public string? StrVal1 { get; set; }
}

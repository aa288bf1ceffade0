namespace QvApiModels.Achievement;

/// <summary>One counter of a profile; its type says what the values mean.</summary>
public sealed class UserLog
{
    public int? NumVal1 { get; set; }
    public int? NumVal2 { get; set; }
    public string? StrVal1 { get; set; }
}

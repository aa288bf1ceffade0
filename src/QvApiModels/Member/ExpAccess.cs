namespace QvApiModels.Member;

/// <summary>The player's experience and level before and after a grant.</summary>
public sealed class ExpAccess
{
    public long PrevAmount;
    public long CurrentAmount;
    public long RemainAmount;
    public int PrevLevel;
    public int CurrentLevel;
}

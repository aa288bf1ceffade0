namespace QvApiModels.Member;

public sealed class ExpAccess
{
    public long PrevAmount;
    public long CurrentAmount;
    public long RemainAmount;
    public int PrevLevel;
    public int CurrentLevel;
}

namespace QvApiModels.ContentsUnlock;

public enum UnlockType
{
    Lock = 0,
    Unlock = 1,
}

namespace QvMetaTable.Defines;

/// <summary>Whether a reward lies in the small or in the large area of an expedition.</summary>
public enum ExpeditionRewardArea
{
    Minor = 0,
    Major = 1,
}

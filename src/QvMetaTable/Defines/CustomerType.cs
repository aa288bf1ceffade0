namespace QvMetaTable.Defines;

/// <summary>Who visits the flea market.</summary>
public enum CustomerType
{
    PublicCommon = 0,
    PublicVip = 1,
    HeroCommon = 2,
    HeroVip = 3,
}

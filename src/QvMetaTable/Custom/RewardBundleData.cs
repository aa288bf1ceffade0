using QvMetaTable.Defines;

namespace QvMetaTable.Custom;

/// <summary>One entry of a reward. The id is that of a currency, item, hero, helper or costume, by the type.</summary>
public readonly record struct RewardBundleData(RewardType RewardType, int Id, int Amount);

namespace Game.Ui.Rows.Rewards;

/// <summary>What a reward looks like, by its kind.</summary>
public sealed class RewardListItemTemplateSource : ListItemTemplateSource<RewardListItem.RewardType>;

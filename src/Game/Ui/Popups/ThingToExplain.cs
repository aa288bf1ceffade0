using Game.Ui.Rows.Rewards;

namespace Game.Ui.Popups;

/// <summary>A thing that the player wants to know more about.</summary>
/// <param name="Reward">The thing.</param>
/// <param name="IsHasCount">Whether it is said how many the player has.</param>
/// <param name="DoneClose">Runs once the player has read it.</param>
public sealed record ThingToExplain(RewardListItem.RewardListItemData Reward, bool IsHasCount, Action? DoneClose);

using System.Collections;
using Game.Data;
using Game.Shell;
using QvApiModels.Common;
using QvEngine;

namespace Game.Ui.Levelups;

/// <summary>
/// Remembers that the player's level has risen until there is time to celebrate it: after a battle's experience has been counted up, and before
/// its rewards are shown. Whoever waits for the celebration asks <see cref="IsViewClose"/>.
/// </summary>
public sealed class UserLevelupNotify : Component
{
    private UserDataManager? _userDataManager;
    private UserLevelupContent? _userLevelup;
    private List<RewardItem> _levelUpReward = [];
    private List<ItemCapacity> _levelUpItemCapacities = [];
    private long _userLevel;
    private bool _isLevelup;

    public void OnInitialize()
    {
        Unsubscribe();
        _userDataManager = GameService.Instance.DataManager.User;
        _userDataManager.ActionLevelup += SetUserLevelup;
        _userLevelup = GameObject.GetOrAdd<UserLevelupContent>();
        Forget();
    }

    /// <summary>What an answer of the server has taught the player. One that brings no experience changes nothing.</summary>
    public void SetReward(List<RewardItem>? levelupReward, List<ItemCapacity>? capacities, RewardExp? rewardExp)
    {
        if (_userDataManager == null || rewardExp is null or { CurrentLevel: 0, RemainAmount: 0 }) return;

        // Battles in a row leave no time to celebrate, so what has not been seen yet is kept.
        if (!_isLevelup) Forget();
        _isLevelup |= rewardExp.CurrentLevel != rewardExp.PrevLevel;
        _levelUpReward.AddRange(levelupReward ?? []);
        _levelUpItemCapacities.AddRange(capacities ?? []);
        _userLevel = rewardExp.CurrentLevel;
        _userDataManager.SetLevel(rewardExp.CurrentLevel);
        _userDataManager.SetExp(rewardExp.RemainAmount);
    }

    public bool IsViewClose() => !_isLevelup && (_userLevelup == null || _userLevelup.IsViewClose());

    /// <summary>Celebrates, if there is a reason.</summary>
    public IEnumerator CO_ShowUserLevelup()
    {
        if (!_isLevelup || _userLevelup == null) yield break;
        _userLevelup.SetReward(_levelUpReward, _levelUpItemCapacities, _userLevel);
        _userLevelup.OnStartContent();
        yield return null;
        Forget();
    }

    protected override void OnDestroyed() => Unsubscribe();

    private void SetUserLevelup()
    {
        _isLevelup = true;
        _userLevel = _userDataManager?.User?.Level ?? 0;
    }

    private void Forget()
    {
        _isLevelup = false;
        _levelUpReward = [];
        _levelUpItemCapacities = [];
        _userLevel = 0;
    }

    private void Unsubscribe()
    {
        if (_userDataManager != null) _userDataManager.ActionLevelup -= SetUserLevelup;
    }
}

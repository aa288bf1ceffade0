using Game.Requests;
using Game.Shell;
using QvApiModels.Helper;
using QvEngine.Layouts;
using QvEngine.Routines;
using ModeId = QvMetaTable.Defines.GameMode;

namespace Game.Battle.Trials;

/// <summary>
/// Stands in for a battle where developers only need its end: its keys report the stage as won or lost, and use up what the helper brought.
/// The player must have signed in.
/// </summary>
public sealed partial class DummyIngameScene : SceneBase
{
    [Bind] private DummyIngameSceneView _sceneView;

    private GameMode? _gameMode;

    /// <summary>How often each slot of the helper was used here.</summary>
    private int[] _suppliesUseIndex = [];

    /// <summary>Whether there is anything to report in this mode.</summary>
    public bool HasReport => _gameMode != null;

    public override SceneId GetId() => SceneId.DUMMY_INGAME;

    public override void OnInitialize()
    {
        _gameMode = DataManager.GameMode.GameMode switch
        {
            ModeId.Campaign => new CampaignMode(),
            ModeId.Challenge_Tower => new ChallengeTowerMode(),
            _ => null,
        };
        _suppliesUseIndex = new int[3];
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
    }

    public override async Task OnStartSceneAsync(int[] param) => await Wait.Frames(1);

    public void Clear() => _gameMode?.ClearStageAsync();

    public void Fail() => _gameMode?.FailStageAsync();

    public void UseSupplies(int slot)
    {
        if (DataManager.Helper.SelectedHelper is not { } helper) return;
        var use = new ConsumeLog { Index = ++_suppliesUseIndex[slot], HelperId = helper.HelperId, Slot = slot };
        NetworkHandler.Helper.UseSuppliesAsync(new ConsumeTrace { GameMode = (int)DataManager.GameMode.GameMode, Records = [use] }, OnResUseSupplies, null);
    }

    private void OnResUseSupplies(UseSuppliesResponse response)
    {
        if (IsSceneGone || DataManager.Helper.SelectedHelper is not { } helper) return;
        foreach (var left in response.RemainResults ?? [])
            if (left.HelperId == helper.HelperId && left.Slot >= 0 && left.Slot < helper.Boosts.Length) helper.Boosts[left.Slot].UpdateLeftCount(left.Count);
        _sceneView.UpdateView_Supplies();
    }
}

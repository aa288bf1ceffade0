using System.Numerics;
using Game.Lobby;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Mission;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops.Pass;

/// <summary>A mission brings two things: a reward, and points for the pass. Until it is done its key leads to where it can be done.</summary>
public sealed class SeasonPassMissionListItem : ListItem<SeasonPassMissionListItem.ItemData>
{
    private const float DoneAlpha = 0.5f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txtName;
    [Bind] private ProgressBar _progress;
    [Bind] private RewardListItem _reward;
    [Bind] private RewardListItem _pointReward;
    [Bind] private Button _btnGetReward;
    [Bind] private Button _btnShortCut;
    [Bind] private GameObject _goComplete;

    [NotInLayout]
    public Action<long>? ReceiveEvent { get; set; }

    /// <summary>Where on the screen its points are.</summary>
    public Vector2 PointPlace => _pointReward.Transform.Position;

    protected override void Show(ItemData data)
    {
        var mission = data.Mission;
        bool isDone = mission.AccCount >= mission.ObjectValue;
        _txtName.Value = LocalText.GetString(MetaTableManager.QuestRepository.Get(mission.MetaId)?.StrTitle);
        _progress.Text = $"{UIUtils.ToMonetary(Math.Min(mission.AccCount, mission.ObjectValue))}/{UIUtils.ToMonetary(mission.ObjectValue)}";
        _progress.Value = mission.ObjectValue > 0 ? Math.Clamp((float)mission.AccCount / mission.ObjectValue, 0, 1) : 1;
        RewardCells.Show(_reward, UIUtils.GetRewardList(mission.Rewards).FirstOrDefault());
        RewardCells.Show(_pointReward, new QuestPointListItem.QuestPointListItemData(data.Index, mission.MetaId, mission.SeasonPoint));
        _btnGetReward.GameObject.SetActive(!mission.HasRewarded && isDone);
        _btnShortCut.GameObject.SetActive(!mission.HasRewarded && !isDone && data.ShortCut.Length > 0);
        _goComplete.SetActive(mission.HasRewarded);
        _canvasGroup.Alpha = mission.HasRewarded ? DoneAlpha : 1;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnGetReward.Clicked += OnClick_GetReward;
        _btnShortCut.Clicked += OnClick_ShortCut;
    }

    private void OnClick_GetReward()
    {
        if (Data is ItemData data) ReceiveEvent?.Invoke(data.Mission.Id);
    }

    private void OnClick_ShortCut()
    {
        if (Data is ItemData data) LobbyScene.GoTo(data.ShortCut);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(Mission mission, int index) => (Mission, Index) = (mission, index);

        public Mission Mission { get; }

        public string ShortCut => MetaTableManager.QuestRepository.Get(Mission.MetaId)?.QuestShortCut ?? "";
    }
}

using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Achievement;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Players;

/// <summary>A lasting goal. Reached, it pays; before, its key leads there.</summary>
public sealed class UserQuestListItem : ListItem<UserQuestListItem.UserQuestListItemData>
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;
    [Bind] private ProgressBar _progress;
    [Bind] private RewardListItem _reward;
    [Bind] private Button _btnShortCut;
    [Bind] private Button _btnReward;

    protected override void Show(UserQuestListItemData data)
    {
        var (deed, row) = (data.Achievement, data.MetaData);
        _txtTitle.Value = LocalText.GetStringFormat(row.CategoryStringId, deed.Step, data.TotalStep);
        _txtBody.Value = LocalText.GetStringFormat(row.QuestStringId, UIUtils.ToMonetary(deed.ObjectValue));
        _progress.Text = $"{UIUtils.ToMonetary(deed.AccCount)}/{UIUtils.ToMonetary(deed.ObjectValue)}";
        _progress.Value = deed.ObjectValue > 0 ? Math.Min((float)deed.AccCount / deed.ObjectValue, 1) : 1;
        RewardCells.Show(_reward, UIUtils.GetRewardList(deed.Rewards) is [var first, ..] ? first : null);
        _btnReward.GameObject.SetActive(deed.Achieved);
        _btnShortCut.GameObject.SetActive(!deed.Achieved);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnReward.Clicked += OnClick;
        _btnShortCut.Clicked += OnClick;
    }

    public sealed class UserQuestListItemData(Achievement achievement, UserAchievementData row, int totalStep) : ListItemData
    {
        public Achievement Achievement => achievement;

        public UserAchievementData MetaData => row;

        public int TotalStep => totalStep;
    }
}

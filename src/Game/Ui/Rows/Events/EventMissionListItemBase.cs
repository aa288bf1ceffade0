using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Events;

/// <summary>Something to do, how far it is, and the way there.</summary>
public abstract class EventMissionListItemBase : EventRewardListItemBase
{
    [Bind] private Text _txtDesc;
    [Bind] private ProgressBar _barValue;
    [Bind] private Button _btnShortCut;

    /// <summary>The player wants to go where this is done. The event's view knows the way by this key.</summary>
    [NotInLayout]
    public Action<string>? ClickEventShorCut { get; set; }

    /// <summary>Where the bound record leads, or null.</summary>
    protected abstract string? ShortCut { get; }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnShortCut.Clicked += OnClick_ShortCut;
    }

    protected void ShowMission(EventViewItemDataBase data, bool isLocked = false, bool hasShortCut = true)
    {
        ShowGoal(data, isLocked);
        _btnShortCut.GameObject.SetActive(hasShortCut && !data.IsPossibleReward && !data.IsComplete);
        _txtDesc.Value = LocalText.GetString(data.StrDesc);
        _barValue.Text = $"{UIUtils.ToMonetary(data.QuestScore)}/{UIUtils.ToMonetary(data.QuestGoal)}";
        _barValue.Value = data.QuestGoal < 1 ? 1 : (float)data.QuestScore / data.QuestGoal;
    }

    private void OnClick_ShortCut()
    {
        if (ShortCut is { Length: > 0 } way) ClickEventShorCut?.Invoke(way);
    }
}

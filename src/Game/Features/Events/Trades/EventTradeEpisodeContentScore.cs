using Game.Services.Texts;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using static Game.Ui.Rows.Events.EventRewardListItemBase;

namespace Game.Features.Events.Trades;

/// <summary>A deed, and how often it was done.</summary>
public sealed class EventTradeEpisodeContentScore : ContentViewBase
{
    [Bind] private Text _txtTitle;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtScore;

    /// <summary>Without a deed it is hidden.</summary>
    public void UpdateView(EventViewItemDataBase? deed)
    {
        GameObject.SetActive(deed != null);
        if (deed == null) return;
        _txtTitle.Value = LocalText.GetString(deed.StrDesc);
        _imgIcon.Sprite = AtlasService.GetCommon(deed.IconName);
        _txtScore.Value = $"{deed.QuestScore}/{deed.QuestGoal}";
    }
}

using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;

namespace Game.Features.Guilds;

/// <summary>Lets the player choose among the marks that a guild can have. Whoever opened it hears of each choice at once.</summary>
public sealed class GuildSelectMarkContent : ContentBase
{
    private Action<int>? _chosen;

    public List<GuildMarkListItem.GuildMarkListItemData> ListItemData { get; private set; } = [];

    public void SetData(int selMarkId, Action<int> chosen)
    {
        _chosen = chosen;
        ListItemData = [.. MetaTableManager.GuildMarkRepository.GetValues().Select((row, index) =>
            new GuildMarkListItem.GuildMarkListItemData { Index = index, MarkId = row.Id, ImgName = row.GuildMarkResource, IsSelect = row.Id == selMarkId })];
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.GuildSelectMark, popup => ((GuildSelectMarkPopup)popup).OnInitialize(this));

    public void OnChangeMark(int markId)
    {
        foreach (var mark in ListItemData) mark.IsSelect = mark.MarkId == markId;
        _chosen?.Invoke(markId);
    }
}

/*
 * Shows one guild mark to choose from, and whether it is the chosen one. Other kinds of data hide
 * the row.
 */
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A mark that a guild could have.</summary>
public sealed class GuildMarkListItem : ListItem
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private GameObject[] _goSelects = [];

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        GameObject.SetActive(listItemData is GuildMarkListItemData);
        if (listItemData is not GuildMarkListItemData data) return;
        SetSelect(data.IsSelect);
        _guildMark.Show(data.ImgName);
    }

    /// <summary>
    /// Callers can move the highlight without a full update. The data's IsSelect is left as it was,
    /// and the next UpdateView goes by that, so a lasting choice has to be set there too.
    /// </summary>
    public void SetSelect(bool isSelect)
    {
        foreach (var part in _goSelects) part.SetActive(isSelect);
    }

    public sealed class GuildMarkListItemData : ListItemData
    {
        public int MarkId { get; set; }

        public string? ImgName { get; set; }

        public bool IsSelect { get; set; }
    }
}

using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>Above what a level of the raid has paid.</summary>
public sealed class GuildRaidResultRewardListItem : ListItem
{
    [Bind] private Text _txtLevel;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        GameObject.SetActive(listItemData is ResultRewardListItemData);
        if (listItemData is ResultRewardListItemData data) _txtLevel.Value = LocalText.GetStringFormat("Guild_Raid_Level", data.Level);
    }

    public sealed class ResultRewardListItemData : ListItemData
    {
        public int Level { get; set; }
    }
}

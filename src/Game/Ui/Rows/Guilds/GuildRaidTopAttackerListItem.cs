using System.Globalization;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>One of those who hurt the boss most.</summary>
public sealed class GuildRaidTopAttackerListItem : ListItem
{
    [Bind] private Image _imgRank;
    [Bind] private Text _txtName;
    [Bind] private Text _txtScore;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        GameObject.SetActive(listItemData is TopAttackerListItemData);
        if (listItemData is not TopAttackerListItemData data) return;
        _imgRank.Sprite = AtlasService.GetRankMark((int)data.Rank, true);
        _txtName.Value = data.Name;
        _txtScore.Value = data.Score.ToString("N0", CultureInfo.InvariantCulture);
    }

    public sealed class TopAttackerListItemData : ListItemData
    {
        public string Name { get; set; } = "";

        public long Rank { get; set; }

        public int Score { get; set; }
    }
}

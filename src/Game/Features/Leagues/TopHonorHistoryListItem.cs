using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>A season and who won it.</summary>
public sealed class TopHonorHistoryListItem : ListItem<TopHonorHistoryListItem.ItemData>
{
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtUserName;
    [Bind] private Text _txtGuild;

    protected override void Show(ItemData data)
    {
        _txtTitle.Value = LocalText.GetStringFormat("Top_Honor_History_Season", data.Season);
        _thumbnail.UpdateView(data.Winner.ThumbnailMetaId, data.Winner.FrameId);
        _txtUserName.Value = data.Winner.Nickname ?? "";
        _txtGuild.Value = data.Winner.GuildName ?? "";
        _txtGuild.GameObject.SetActive(!string.IsNullOrEmpty(data.Winner.GuildName));
    }

    public sealed class ItemData(long season, TournamentParticipant winner) : ListItemData
    {
        public long Season { get; } = season;

        public TournamentParticipant Winner { get; } = winner;
    }
}

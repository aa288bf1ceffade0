using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>A match of the master league's series: won, lost, next, or still to come.</summary>
public sealed class LeagueLobbyMatchListItem : ListItem<LeagueLobbyMatchListItem.LeagueLobbyMatchListItemData>
{
    [Bind] private Image _imgGround;
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtWinsCount;
    [Bind] private Text _txtBattlePower;
    [Bind] private Text _txtLegCount;
    [Bind] private GameObject _goWin;
    [Bind] private GameObject _goLose;
    [Bind] private GameObject _goCurrMatch;

    protected override void Show(LeagueLobbyMatchListItemData data)
    {
        _imgGround.Sprite = AtlasService.GetCommon(data.CurrMatching ? "common_list_rank_mine" : "common_list_bg");
        _thumbnail.UpdateView(data.ThumbnailId, data.ThumbnailFrameId);
        _txtName.Value = data.Name;
        _txtGuildName.Value = data.GuildName;
        _txtWinsCount.Value = LocalText.GetStringFormat("League_War_WinCount", data.WinCount);
        _txtBattlePower.Value = data.BattlePower.ToString("n0", CultureInfo.InvariantCulture);
        _txtLegCount.Value = LocalText.GetStringFormat("League_Lobby_Battle_Number", data.LegCount);
        _goWin.SetActive(data.State == MatchResult.WIN);
        _goLose.SetActive(data.State == MatchResult.LOSE);
        _goCurrMatch.SetActive(data.CurrMatching);
    }

    public sealed class LeagueLobbyMatchListItemData : ListItemData
    {
        public LeagueLobbyMatchListItemData(Opponent opponent, int index, bool isNext)
        {
            (Index, LegCount, CurrMatching) = (index, index + 1, isNext);
            (UserId, IsBot, Name, GuildName) = (opponent.UniqueId, opponent.IsBot, opponent.NickName ?? "", opponent.Guild ?? "");
            (ThumbnailId, ThumbnailFrameId, State) = (opponent.ThumbnailMetaId, opponent.FrameMetaId, opponent.MatchResult);
            (WinCount, BattlePower) = ((int)opponent.ChampionCount, DataManager.League.GetPower(opponent.UniqueId, opponent.Deck));
        }

        public long UserId { get; }

        public bool IsBot { get; }

        public string Name { get; }

        public string GuildName { get; }

        public int ThumbnailId { get; }

        public int ThumbnailFrameId { get; }

        public int WinCount { get; }

        public int BattlePower { get; }

        /// <summary>Its place in the series, counted from 1.</summary>
        public int LegCount { get; }

        public MatchResult State { get; }

        public bool CurrMatching { get; }
    }
}

using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>Who is about to fight: name, guild, titles and power.</summary>
public sealed class LeagueFighter : ContentViewBase
{
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtWinCounts;
    [Bind] private Text _txtPower;

    public void UpdateView(LeagueMatchingPage.MatchInfo info)
    {
        _thumbnail.UpdateView(info.ThumbnailMetaId, info.FrameMetaId);
        _txtName.Value = info.Name;
        _txtGuildName.Value = info.GuildName;
        _txtGuildName.GameObject.SetActive(info.GuildName.Length > 0);
        _txtWinCounts.Value = LocalText.GetStringFormat("League_War_WinCount", info.ChampionCount);
        _txtPower.Value = info.BattlePower.ToString("n0", CultureInfo.InvariantCulture);
    }
}

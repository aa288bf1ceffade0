/*
 * Shows the picture, level, name and guild of one ranking entry; each call sets all parts anew, so
 * the same view can serve another player.
 */
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent.Rankings;

/// <summary>Who somebody in the parade's ranking is, with their guild.</summary>
public sealed class AdventPerson : ContentViewBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text? _txtLevel;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goGuild;
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;

    public void Show(AdventRankingList player)
    {
        _userThumbnail.UpdateView(player.ThumbnailMetaId, player.FrameMetaId);
        // The level text is optional, so a layout may leave it out.
        if (_txtLevel != null) _txtLevel.Value = UIUtils.ToLevelString(player.Level);
        _txtName.Value = player.NickName ?? "";
        // Without a guild the whole block is hidden, though mark and name are still set beneath
        // it.
        _goGuild.SetActive(player.HasGuild);
        _guildMark.Show(player.GuildMarkId);
        _txtGuildName.Value = player.GuildName ?? "";
    }
}

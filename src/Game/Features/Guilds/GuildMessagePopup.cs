/*
 * Shows one piece of guild news with a single button that closes it.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>News about a guild, below its mark.</summary>
public sealed class GuildMessagePopup : Popup, IPopupFor<GuildNews>
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtMessage;
    [Bind] private Button _btnConfirm;

    /// <summary>
    /// The task is complete as soon as the fields are filled; it does not wait for the player to
    /// close the popup. What has to happen afterwards belongs in Done, which is added as a close
    /// action.
    /// </summary>
    public Task ShowAsync(GuildNews what)
    {
        _guildMark.Show(what.MarkId);
        _txtMessage.Value = what.Message;
        _btnConfirm.Text = what.Confirm ?? LocalText.GetString("Common_Btn_Approve");
        if (what.Done != null) AddCloseAction(what.Done);
        return Task.CompletedTask;
    }

    protected override void OnStarted() => _btnConfirm.Clicked += Close;
}

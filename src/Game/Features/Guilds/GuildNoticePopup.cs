/*
 * Lets the player edit the guild's notice, while the content checks the text, sends it and closes
 * the popup after the answer.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>The sheet for the guild's notice.</summary>
public sealed class GuildNoticePopup : Popup<GuildNoticeContent>
{
    [Bind] private InputField _inputNotice;
    [Bind] private Button _btnModify;
    [Bind] private Button _btnCancel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _inputNotice.Placeholder = LocalText.GetString("Guild_Write_Notice");
        // Starts from the present notice, so pressing modify without a change sends nothing:
        // OnReqModify returns when both are equal.
        _inputNotice.Value = _content.Notice;
    }

    protected override void OnStarted()
    {
        _btnModify.Clicked += () => _content.OnReqModify(_inputNotice.Value);
        _btnCancel.Clicked += Close;
    }
}

using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Postbox;

/// <summary>A letter, opened.</summary>
public abstract class InboxLetterPopup : Popup
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Text _txtSender;
    [Bind] private Text _txtTime;
    [Bind] private Button _btnClose;

    /// <summary>Whose letters these are.</summary>
    protected InboxContent? Letters { get; private set; }

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Letters = (InboxContent)content;
    }

    public virtual void UpdateView(InboxLetter letter)
    {
        _txtTitle.Value = letter.Title;
        _txtMessage.Value = letter.Message;
        _txtSender.Value = letter.Sender;
        _txtTime.Value = letter.TimeLeft;
    }

    protected override void OnStarted() => _btnClose.Clicked += Close;
}

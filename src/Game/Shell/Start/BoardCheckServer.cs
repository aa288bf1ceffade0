using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Text = QvEngine.Drawing.Text;

namespace Game.Shell.Start;

/// <summary>Says why the game is closed and until when. The only way on is to leave.</summary>
public sealed class BoardCheckServer : Component
{
    [Bind] private Text _txtMessage1;
    [Bind] private Text _txtMessage2;
    [Bind] private Text _txtDt;
    [Bind] private Text _txtMemberId;
    [Bind] private Button _btnMemberId;

    /// <summary>From the start to the end in the player's own time, as the language writes dates.</summary>
    internal static string PeriodOf(long startDt, long endDt, LocalizeType language)
    {
        string format = language == LocalizeType.ENG ? "MM-dd-yyyy HH:mm" : "yyyy:MM:dd:HH:mm";
        return $"{Write(startDt)} ~ {Write(endDt)}";

        string Write(long time) => Util.ToUtcDateTimeMilliseconds(time).ToLocalTime().ToString(format, CultureInfo.InvariantCulture);
    }

    public void Initialize(MessageType type, string? comment, long startDt, long endDt)
    {
        var game = GameService.Instance;
        _txtMessage1.Value = Enum.IsDefined(type) ? LocalText.GetSystemString($"Check_{type}") : "";
        _txtMessage2.Value = comment ?? "";
        _txtDt.Value = PeriodOf(startDt, endDt, game.GetLocalizeType());
        _txtDt.GameObject.Parent!.SetActive(endDt > 0);
        int memberId = game.DataManager.User.MemberId;
        _btnMemberId.GameObject.SetActive(memberId > 0);
        _txtMemberId.Value = memberId.ToString(CultureInfo.InvariantCulture);
    }

    [Bind] private void OnClick_CopyMemberId() => Clipboard.Text = _txtMemberId.Value;

    [Bind]
    private void OnClick_ViewNotice()
    {
        string language = Util.ConvertLanguage(GameService.Instance.GetLocalizeType()).ToString();
        var page = GameService.Instance.CDNConfig.GetNoticeExtraInfo().RelatedUrl?.Find(link => link.Language == language);
        if (page?.Url != null) Browser.OpenPage(page.Url);
    }

    [Bind] private void OnClick_Ok() => Util.ApplicationQuit();
}

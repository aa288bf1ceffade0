using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvEngine;
using QvSdk;
using QvSdk.Constants;

namespace Game.Requests;

/// <content>What the player reads when a call fails, and where it leads on.</content>
public abstract partial class NetworkRequestBase
{
    private static PopupManager Popups => GameService.Instance.PopupManager;

    private static string Unstable => LocalText.GetSystemString("SYS_MSG_NETWORK_UNSTABLE");

    private static bool IsDevServer => GameService.Instance.CDNConfig.IsDevServer;

    private static void Restart() => GameService.Instance.Restart();

    /// <summary>Tells the player of any failure.</summary>
    /// <param name="retry">Sends the same once more.</param>
    protected void ExceptionProcess(Exception fault, string name, Retry retry)
    {
        handler.Report(fault);
        switch (fault)
        {
            case QvApiException refusal:
                ExceptionProcess(refusal, name, retry);
                break;
            case QvSdkException failure:
                ExceptionProcess(failure, name, retry);
                break;
            default:
                TellEngineers(fault, name);
                retry.Offer(WithDetail($"Default Exception: {name}\n\n errorMessage:\n{fault.Message}", name));
                break;
        }
    }

    /// <summary>A fault of the game's own, for instance in what follows an answer.</summary>
    private void TellEngineers(Exception fault, string name)
    {
        Log.Error($"{GetType().Name}.{name}", fault);
        ReportFault($"{GetType().Name}.{name}: {fault.Message}");
    }

    /// <summary>The server refused.</summary>
    protected virtual void ExceptionProcess(QvApiException refusal, string name, Retry retry)
    {
        string log = Describe(refusal, name);
        Log.Warning(log);
        // Somebody else has the name already: that is no fault.
        if (refusal.ResultCode != QvErrorCode.ECM_DUPLICATED_NICKNAME) ReportRefusal(refusal, name);
        OpenPopupPerApiExceptionErrorCode(refusal.ResultCode, log, retry);
    }

    /// <summary>The key of the text for a result code.</summary>
    protected virtual string NameOf(int resultCode) => ErrorCodeNames.NameOf(resultCode);

    /// <summary>What the player reads for each result code, and what the button does.</summary>
    protected virtual void OpenPopupPerApiExceptionErrorCode(int resultCode, string log, Retry retry)
    {
        string name = NameOf(resultCode);
        string text = LocalText.GetString(name);
        bool hasText = name.Length > 0 && text != name;
        switch (resultCode)
        {
            case QvErrorCode.ECA_INVALID_SESSIONID or QvErrorCode.ECL_LEAGUE_SEASON_ENDED:
                Popups.OpenSystemPopupOnTop(text, Restart);
                break;
            case QvErrorCode.ECA_MAINTENANCE:
                Popups.OpenSystemPopupOnTop(text, Util.ApplicationQuit);
                break;
            case QvErrorCode.ECA_SERVER_TO_SERVER:
                retry.Offer(text);
                break;
            case QvErrorCode.EG_BAD_HTTP_REQUEST or QvErrorCode.EG_DB_CONDITION_CHECK_FAILED:
                retry.Offer($"{Unstable}\n({resultCode})");
                break;
            case QvErrorCode.ECM_NOT_SUPPORTED_STORE_TYPE:
                Popups.OpenMessagePopup(LocalText.GetSystemString(name), Util.ApplicationQuit);
                break;
            case QvErrorCode.ECI_REPLENISH_TRANSACTION_FAIL:
                Popups.OpenMessagePopup(LocalText.GetString(nameof(QvErrorCode.ECA_SERVER_TO_SERVER)), retry.Send);
                break;
            case >= QvErrorCode.ECS_STORE_BEGIN and <= QvErrorCode.ECS_STORE_INVALID_RELAY_BEFORE_PACKAGE_NOT_YET:
                Popups.OpenSystemPopupOnTop(hasText ? text : $"\nPurchase: {Unstable}({resultCode})", null);
                break;
            case QvErrorCode.ECC_INGAME_VERIFIER_FAILED or QvErrorCode.ECC_INGAME_VERIFIER_INTERNAL_FAILED or QvErrorCode.ECC_INGAME_VERIFIER_NULL_OBJECT:
                Popups.OpenSystemPopupOnTop(hasText ? text : LocalText.GetString("Restrict_Abusing"), Restart);
                break;
            // The start waits for this answer: without it there is no way on but from the beginning.
            case var _ when name.Length > 0 && GameService.Instance.SceneController.GetCurScene()?.GetId() == SceneId.Intro:
                Popups.OpenSystemPopupOnTop(text, Restart);
                break;
            case var _ when name.Length > 0:
                Popups.OpenMessagePopup(text);
                break;
            default:
                retry.Offer(log);
                break;
        }
    }

    /// <summary>A refusal that the call deals with itself: the player reads it, and <paramref name="confirmed"/> leads on.</summary>
    protected void ExceptionPopup(QvApiException refusal, string name, Action? confirmed)
    {
        string log = Describe(refusal, name);
        Log.Warning(log);
        ReportRefusal(refusal, name);
        string codeName = NameOf(refusal.ResultCode);
        string text = codeName.Length > 0 ? LocalText.GetString(codeName) : log;
        switch (refusal.ResultCode)
        {
            case QvErrorCode.ECA_MAINTENANCE:
                Popups.OpenSystemPopupOnTop(text, Util.ApplicationQuit);
                break;
            case QvErrorCode.ECA_INVALID_SESSIONID:
                Popups.OpenSystemPopupOnTop(text, Restart);
                break;
            default:
                Popups.OpenMessagePopup(text, confirmed);
                break;
        }
    }

    private static void ReportFault(string text) => GameService.Instance.PlatformService.CrashlyticsLogException(text);

    /// <summary>The line failed, or what came was no answer.</summary>
    private void ExceptionProcess(QvSdkException failure, string name, Retry retry)
    {
        string text = failure.Type switch
        {
            SdkErrorType.WEB_REQUEST_NETWORK_ERROR or SdkErrorType.WEB_REQUEST_HTTP_ERROR =>
                $"SDK Exception\n{Unstable}\n({failure.ResponseCode} - {failure.ErrorText})",
            SdkErrorType.HTTP_RESPONSE_EMPTY => $"SDK Exception\n{Unstable}\n({failure.ResponseCode} - {failure.ErrorText} \nEmpty Response)",
            _ => $"SDK Exception: {name}\n\n errorMessage:\n{failure.Message}",
        };
        Log.Warning($"{GetType().Name}.{name}: {failure.Type}, {failure.ResponseCode}, {failure.ErrorText}");
        ReportFault($"{text}{MethodLine(name)}\ndetail : {failure.DownloadHandlerText}");
        text = WithDetail(text, name);
        if (failure.ResponseCode is 500 or 503) Popups.OpenSystemPopupOnTop(text, Restart);
        else retry.Offer(text);
    }

    /// <summary>Several classes have methods of the same name.</summary>
    private void ReportRefusal(QvApiException refusal, string name) => ReportFault(TextOf(refusal, name) + MethodLine(name));

    private string Describe(QvApiException refusal, string name) => WithDetail(TextOf(refusal, name), name);

    private static string TextOf(QvApiException refusal, string name) =>
        $"API Exception: {name}\n\n resultCode: {refusal.ResultCode}\n\n errorMessage:\n{refusal.ErrorMessage}\n\n traceId: {refusal.TraceId}";

    /// <summary>Only developers read which method it was.</summary>
    private string WithDetail(string text, string name) => IsDevServer ? text + MethodLine(name) : text;

    private string MethodLine(string name) => $"\nMethod: {GetType().Name}.{name}";
}

using Game.Platform;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Shell.Start;

/// <summary>The terms, privacy and reminders: two duties and two wishes. One tick on the top card gives them all.</summary>
public sealed class BoardPolicy : Component
{
    private const float Pale = 0.45f;

    [Bind] private Button _btnStart;
    [Bind] private Toggle _toggleAllAgree;
    [Bind] private Toggle _toggleTermsAgree;
    [Bind] private Toggle _togglePrivacyAgree;
    [Bind] private Toggle _togglePushAgree;
    [Bind] private Toggle _togglePushNightAgree;
    [Bind] private CanvasGroup _groupNight;

    private PolicyAnswers _answers = new();
    private IntroScene _scene = null!;

    private static PlatformService PlatformService => GameService.Instance.PlatformService;

    public void Initialize(IntroScene scene)
    {
        (_scene, _answers) = (scene, new PolicyAnswers());
        PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_agreement, TS_EventProcessType.begin);
        UpdateAgree();
    }

    protected override void OnCreated()
    {
        // A tap may meet the box itself or the words beside it.
        _toggleAllAgree.Changed += _ => OnClick_AllAgree();
        _toggleTermsAgree.Changed += _ => OnClick_TermsAgree();
        _togglePrivacyAgree.Changed += _ => OnClick_PrivacyAgree();
        _togglePushAgree.Changed += _ => OnClick_PushAgree();
        _togglePushNightAgree.Changed += _ => OnClick_NightAgree();
    }

    private static void Explain(string textId) => GameService.Instance.PopupManager.OpenMessagePopup(LocalText.GetSystemString(textId));

    [Bind] private void OnClick_AllAgree() => Change(_answers.FlipAll);

    [Bind] private void OnClick_TermsAgree() => Change(_answers.FlipTerms);

    [Bind] private void OnClick_PrivacyAgree() => Change(_answers.FlipPrivacy);

    [Bind] private void OnClick_PushAgree() => Change(_answers.FlipPush);

    [Bind] private void OnClick_NightAgree() => Change(_answers.FlipNight);

    [Bind] private void OnClick_TermsAgreeView() => PlatformService.OpenTermsAndPolicy();

    [Bind] private void OnClick_PrivacyAgreeView() => PlatformService.OpenPrivacyPolicy();

    [Bind] private void OnClick_PushView() => Explain("SYS_MSG_TERMS_AGREE_EXPLANATION");

    [Bind] private void OnClick_NightPushView() => Explain("SYS_MSG_TERMS_NIGHT_AGREE_EXPLANATION");

    [Bind]
    private void OnClick_Start()
    {
        if (!_answers.CanStart) return;
        PlatformService.SetAgree(true, _answers.Push, _answers.Night == PushNight.On);
        PlatformService.SavePrefs();
        PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_agreement, TS_EventProcessType.end);
        _scene.AgreePolicy();
    }

    private void Change(Action flip)
    {
        flip();
        UpdateAgree();
    }

    private void UpdateAgree()
    {
        _toggleAllAgree.SetQuietly(_answers.All);
        _toggleTermsAgree.SetQuietly(_answers.Terms);
        _togglePrivacyAgree.SetQuietly(_answers.Privacy);
        _togglePushAgree.SetQuietly(_answers.Push);
        _togglePushNightAgree.SetQuietly(_answers.Night == PushNight.On);
        _groupNight.Alpha = _answers.Night == PushNight.Disable ? Pale : 1;
        _btnStart.Interactable = _answers.CanStart;
    }
}

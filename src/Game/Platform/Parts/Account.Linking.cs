/*
 * Links provider accounts to the member, unlinks them, and answers which ones are connected. The
 * public methods for Android and iOS differ mainly in the failure type they read, and share Link
 * and UnLink, which call the bridge. FirebaseInfo is the state behind the answers: Forget replaces
 * it after an unlink, and IsSnsLogin reads its lists. Without FirebaseInfo no provider counts as
 * connected, not even the guest.
 */
using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <content>The accounts of providers that lead to the player's member.</content>
internal sealed partial class Account
{
    /// <summary>
    /// Both written and compared in this class; with another text, a preference already stored as
    /// "login" would no longer match.
    /// </summary>
    private const string AppleIsLinked = "login";

    /// <summary>Ties another account to the member. The caller takes the token and the member from the answer.</summary>
    public void LinkSNSWithFirebaseAuth_Android(string snsProvider, Action<LoginByFirebaseAuthCallback>? done, Action<LinkSNSWithFirebaseAuthFailCallback_Android>? fail) =>
        Link(nameof(LinkSNSWithFirebaseAuth_Android), snsProvider, done, msg =>
        {
            var failure = Read<LinkSNSWithFirebaseAuthFailCallback_Android>(msg);
            // The caller hears of the failure before the common error handling starts, so its own
            // clean-up comes first.
            fail?.Invoke(failure);
            ProcessFirebaseError_Android(failure.value, null);
        });

    public void LinkSNSWithFirebaseAuth_iOS(string snsProvider, Action<LoginByFirebaseAuthCallback>? done, Action<LinkSNSWithFirebaseAuthFailCallback_iOS>? fail) =>
        Link(nameof(LinkSNSWithFirebaseAuth_iOS), snsProvider, done, msg =>
        {
            var failure = Read<LinkSNSWithFirebaseAuthFailCallback_iOS>(msg);
            fail?.Invoke(failure);
            ProcessFirebaseError_iOS(failure.value, null);
        });

    /// <summary>
    /// Unlike linking, a failed unlink goes to the caller alone and does not reach
    /// ProcessFirebaseError_Android. The lambda lets done be null, which UnLink itself does not
    /// accept.
    /// </summary>
    public void UnLinkSNSWithFirebaseAuth_Android(string snsProvider, Action<UnlinkByFirebaseAuthCallback>? done, Action<UnlinkByFirebaseAuthFailCallback_Android>? fail) =>
        UnLink(nameof(UnLinkSNSWithFirebaseAuth_Android), snsProvider, answer => done?.Invoke(answer), fail);

    public void UnLinkSNSWithFirebaseAuth_iOS(string snsProvider, Action<UnlinkByFirebaseAuthCallback>? done, Action<UnlinkByFirebaseAuthFailCallback_iOS>? fail) =>
        UnLink(nameof(UnLinkSNSWithFirebaseAuth_iOS), snsProvider, answer =>
        {
            Log.Info($"unlink provider: {snsProvider}");
            done?.Invoke(answer);
        }, fail);

    /// <summary>Whether an account of this provider leads to the member.</summary>
    public bool IsSnsLogin(SnsProvider provider) => FirebaseInfo is { } info && provider switch
    {
        SnsProvider.GooglePlayGame => info.pg_google_list.Count > 0,
        SnsProvider.GameCenter => info.gc_apple_list.Count > 0,
        SnsProvider.Facebook => info.facebook_list.Count > 0,
        SnsProvider.SigninWithApple => info.apple_list.Count > 0,
        SnsProvider.Guest => GuestLogin,
        _ => true,
    };

    /// <summary>Whether an account may be untied: one way in must stay.</summary>
    public bool CheckUnlickSnsLogin() => IsSnsLogin(SnsProvider.GooglePlayGame) && IsSnsLogin(SnsProvider.Facebook);

    /// <summary>
    /// Builds a new list at each call, in the fixed order guest, Google, Facebook. GameCenter and
    /// Apple are not among the candidates, even when their lists have entries.
    /// </summary>
    public List<SnsProvider> ConnectedSnsProvider() => new List<SnsProvider> { SnsProvider.Guest, SnsProvider.GooglePlayGame, SnsProvider.Facebook }.FindAll(IsSnsLogin);

    public bool IsGuestConnected() => GuestLogin;

    /// <summary>
    /// Asks the stored preference, not FirebaseInfo, so the answer can differ from IsSnsLogin for
    /// the same provider.
    /// </summary>
    public bool IsSnsSigninWithApple() => string.Equals(Preferences.GetString(PrefKey.SigninWithApple), AppleIsLinked, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// A missing FirebaseInfo clears the mark just as an empty apple_list does.
    /// </summary>
    private void SetSigninWithApple() => Platform.SnsSigninWithApple = FirebaseInfo is { apple_list.Count: > 0 } ? AppleIsLinked : "";

    private void Link(string name, string snsProvider, Action<LoginByFirebaseAuthCallback>? done, Action<string> fail)
    {
        Log.Info(name);
        Bridge.LinkSNSWithFirebaseAuth(snsProvider, new ZLEventHandler(msg =>
        {
            // Remember has to run before done, since its result is what done receives.
            var answer = Remember(msg, snsProvider);
            done?.Invoke(answer);
        }, msg =>
        {
            Log.Info("LinkSNSWithFirebaseAuth fail");
            Log.Info("LinkSNSWithFirebaseAuth fail **** Conflict ****");
            // Passes the raw text on, because only the platform's own method knows which failure
            // type to read from it.
            fail(msg);
        }));
    }

    private void UnLink<TFailure>(string name, string snsProvider, Action<UnlinkByFirebaseAuthCallback> done, Action<TFailure>? fail) where TFailure : class, new()
    {
        Log.Info(name);
        // Forget runs before done, so a caller that asks IsSnsLogin in its callback already sees
        // the new lists. With fail null the failure message is not even parsed.
        Bridge.UnlinkSNSFromAuth(snsProvider, new ZLEventHandler(msg => done(Forget(msg)), msg =>
        {
            Log.Info("UnLinkSNSWithFirebaseAuth fail");
            fail?.Invoke(Read<TFailure>(msg));
        }));
    }

    /// <summary>Takes over the lists that an untied account has changed; the others stay as they were at the sign-in.</summary>
    private UnlinkByFirebaseAuthCallback Forget(string msg)
    {
        var answer = Read<UnlinkByFirebaseAuthCallback>(msg);
        var left = answer.value.firebase_info;
        // Builds a new object, so whoever holds the former one keeps the old lists. The right side
        // is read before the assignment, which lets the kept values come from the former info, or
        // be empty when there was none. If the answer's pg_google_list is empty, IsSnsLogin for
        // GooglePlayGame turns false, and CheckUnlickSnsLogin with it.
        FirebaseInfo = new LoginByFirebaseAuthFirebaseInfo
        {
            provider_user_srl = FirebaseInfo?.provider_user_srl ?? "",
            sign_in_provider = FirebaseInfo?.sign_in_provider ?? "",
            google_list = FirebaseInfo?.google_list ?? [],
            apple_list = left.apple_list,
            facebook_list = left.facebook_list,
            gc_apple_list = left.gc_apple_list,
            pg_google_list = left.pg_google_list,
        };
        return answer;
    }
}

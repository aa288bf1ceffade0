using System.Runtime.CompilerServices;
using Game.Services;
using QvApiModels.ErrorCodes;
using QvEngine;
using QvEngine.Platform;
using QvEngine.Routines;
using QvSdk;

namespace Game.Requests;

/// <summary>
/// Sends a feature's calls. While one is under way the player's taps wait; it ends exactly once: with its answer, with a refusal, or with a
/// failure, of which the player is told and for which there is a way on. Nothing here changes what the client knows of the player: that is
/// for whoever gets the answer.
/// </summary>
public abstract partial class NetworkRequestBase(NetworkHandler handler, QvClient client)
{
    protected QvClient Client => client;

    /// <summary>Whether the game has started again since this object was made: nobody waits for its answers any more.</summary>
    private bool IsReleased => !ReferenceEquals(handler.Client, client);

    /// <summary>Sends a plain call.</summary>
    protected void Send<T>(Func<Task<T>> call, Action<T>? done, [CallerMemberName] string name = "") => Send(new Order<T>(name, call, done));

    /// <summary>Sends a call that takes an id of what the player does.</summary>
    protected void Send<T>(Func<string, Task<T>> call, Action<T>? done, [CallerMemberName] string name = "") => Send(new Order<T>(name, call, done));

    protected void Send<T>(Order<T> order) => _ = SendAsync(order);

    /// <summary>Sends a plain call for somebody who waits.</summary>
    protected Task<T?> SendAsync<T>(Func<Task<T>> call, Action<T>? done = null, [CallerMemberName] string name = "") => SendAsync(new Order<T>(name, call, done));

    /// <inheritdoc cref="Send{T}(Func{string, Task{T}}, Action{T}?, string)"/>
    protected Task<T?> SendAsync<T>(Func<string, Task<T>> call, Action<T>? done, [CallerMemberName] string name = "") => SendAsync(new Order<T>(name, call, done));

    /// <summary>
    /// The same, for whoever waits: the answer, also when the player had to try again for it; or null once it has failed and the player was
    /// told. The order's own callback has run before.
    /// </summary>
    protected async Task<T?> SendAsync<T>(Order<T> order)
    {
        bool isInBackground = handler.IsInBackground;
        if (isInBackground) order = order with { IsSilent = true, Repeats = Math.Max(order.Repeats, order.BackgroundRepeats) };
        string? guard = order.IsGuarded ? $"{GetType().Name}.{order.Name}" : null;
        if (IsReleased || !Begin(guard)) return default;
        var wait = order.IsSilent ? null : handler.BeginWait();
        Exception fault;
        try
        {
            // Or the page would flash between the popup that asked and the one that the answer opens.
            using var picture = wait != null && Popups.HasJustClosed ? PictureHold.Begin() : null;
            T answer = isInBackground ? await AttemptUntilFresh(order) : await Attempt(order);
            if (IsReleased) return default;
            Util.FollowServer();
            if (order.Action.HasActed && !order.IsSilent) handler.Deeds++;
            End(guard, wait);
            if (isInBackground) handler.InBackground(() => order.Done?.Invoke(answer));
            else order.Done?.Invoke(answer);
            return answer;
        }
        catch (Exception failure)
        {
            if (IsReleased) return default;
            fault = failure;
        }

        End(guard, wait);
        return await TellOfFailure(order, fault);
    }

    /// <summary>
    /// Tells the server something for which nobody waits, such as how a battle goes. The player's hands stay free, and when it is lost after all
    /// <paramref name="repeats"/>, it is lost.
    /// </summary>
    protected void Report(Func<Task> call, int repeats = BackOffTries, [CallerMemberName] string name = "") => _ = ReportAsync(call, repeats, name);

    /// <summary>The same, with something that follows on the answer if it comes: for instance how a battle stands after a turn, which its result tells once more.</summary>
    protected void Report<T>(Func<Task<T>> call, Action<T>? done, int repeats = BackOffTries, [CallerMemberName] string name = "") =>
        Send(new Order<T>(name, call, done) { IsSilent = true, Repeats = repeats });

    private async Task ReportAsync(Func<Task> call, int repeats, string name)
    {
        try
        {
            await Attempt(new Order<bool>(name, Tell) { Repeats = repeats });
        }
        catch (Exception fault)
        {
            Log.Info($"{GetType().Name}.{name} was not delivered: {fault.Message}");
        }

        async Task<bool> Tell()
        {
            await call();
            return true;
        }
    }

    /// <summary>
    /// While somebody asks in the background the player may buy or take something. An answer from before would take that away again, so it is
    /// asked for anew.
    /// </summary>
    private async Task<T> AttemptUntilFresh<T>(Order<T> order)
    {
        while (true)
        {
            int deeds = handler.Deeds;
            T answer = await Attempt(order);
            if (deeds == handler.Deeds || order.Action.HasActed || IsReleased) return answer;
        }
    }

    private static async Task<T> Attempt<T>(Order<T> order)
    {
        for (int tries = 0; ; tries++)
        {
            try
            {
                return await order.Action.Run(order.Call);
            }
            catch (QvApiException refusal) when (tries == 0 && order.ResentRefusal != 0 && refusal.ResultCode == order.ResentRefusal)
            {
                continue;
            }
            catch (QvSdkException fault) when (tries < order.Repeats && (order.RepeatsRefusals || fault is not QvApiException))
            {
                // The next attempt follows below: a catch block should not hold the failure for so long.
            }

            await Wait.RealSeconds(Util.GetReconnectDelay(tries));
        }
    }

    /// <returns>What the player's next try brings. Null at once when they are not offered one.</returns>
    private async Task<T?> TellOfFailure<T>(Order<T> order, Exception fault)
    {
        if (fault is QvApiException refusal && order.Refused?.Invoke(refusal) == true) return default;
        if (!order.IsSilent && fault is QvApiException { ResultCode: QvErrorCode.EC_GENERAL } && handler.BrokeDown is { } goOn)
        {
            TellEngineers(fault, order.Name);
            goOn();
            return default;
        }

        order.Failed?.Invoke();
        var next = new TaskCompletionSource<Task<T?>>();
        var retry = new Retry(() => next.TrySetResult(SendAsync(order)));
        if (!order.IsSilent)
        {
            if (order.AsksToResend && fault is QvApiException) ExceptionPopup((QvApiException)fault, order.Name, retry.Send);
            else ExceptionProcess(fault, order.Name, retry);
        }
        else if (fault is not QvSdkException) TellEngineers(fault, order.Name);

        if (fault is QvApiException told) order.Told?.Invoke(told);
        if (order.EndsWithNull) order.Done?.Invoke(default!);
        if (!retry.IsOffered) return default;

        // The only other way on starts the game again.
        await Task.WhenAny(next.Task, handler.Released);
        return next.Task.IsCompleted ? await await next.Task : default;
    }

    private bool Begin(string? guard)
    {
        if (guard != null && !NetworkUtil.AddDupl(guard))
        {
            Log.Warning($"API Duplicated Call: {guard}");
            ReportFault($"API Duplicated Call\n{guard}");
            return false;
        }

        return true;
    }

    private static void End(string? guard, ServerWait? wait)
    {
        if (guard != null) NetworkUtil.DeleteDupl(guard);
        wait?.Dispose();
    }
}

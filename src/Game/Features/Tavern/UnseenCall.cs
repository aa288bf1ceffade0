using System.Globalization;
using Game.Shell;
using QvApiModels.Common;
using QvApiModels.Tavern.Enums;
using QvEngine.Storage;

namespace Game.Features.Tavern;

/// <summary>
/// A call whose guests the player has not seen yet. It is written down before it is sent, so that whoever closes the game in the middle is told at
/// the next start who came.
/// </summary>
/// <param name="TransactionId">By which the server knows the call again.</param>
public sealed record UnseenCall(GachaDataType Type, int DrawId, int Count, int HelperId, string TransactionId)
{
    private static string Key => string.Create(CultureInfo.InvariantCulture, $"TavernUnseenCall_{GameService.Instance.DataManager.User.UserId}");

    public static UnseenCall? Find() => Preferences.GetString(Key).Split(' ') is [var type, var draw, var count, var helper, var id]
        && Enum.TryParse(type, out GachaDataType kind) && int.TryParse(draw, out int drawId) && int.TryParse(count, out int times) && int.TryParse(helper, out int helperId)
        ? new UnseenCall(kind, drawId, times, helperId, id)
        : null;

    public static void Forget()
    {
        Preferences.DeleteKey(Key);
        Preferences.Save();
    }

    public void Remember()
    {
        Preferences.SetString(Key, string.Create(CultureInfo.InvariantCulture, $"{Type} {DrawId} {Count} {HelperId} {TransactionId}"));
        Preferences.Save();
    }

    /// <returns>Who came; null when the call never reached the server.</returns>
    public Task<List<RewardItem>?> FindGuests() => GameService.Instance.NetworkHandler.Tavern.FindGuestsAsync(Type, TransactionId, DrawId, Count, HelperId);
}

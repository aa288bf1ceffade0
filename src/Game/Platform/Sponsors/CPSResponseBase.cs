namespace Game.Platform.Sponsors;

/// <summary>Every answer of the service.</summary>
/// <param name="Sc">0 when the service is down and only its gate answers.</param>
/// <param name="ResultCode">A <see cref="CPSResultCode"/>.</param>
/// <param name="Data">Null where there is nothing to tell.</param>
public sealed record CPSResponseBase<T>(int Sc, int ResultCode, T? Data);

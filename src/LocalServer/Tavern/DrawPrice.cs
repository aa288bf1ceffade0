namespace LocalServer.Tavern;

/// <summary>What one draw and ten draws cost in one currency.</summary>
internal readonly record struct DrawPrice(int CurrencyId, int ForOne, int ForTen);

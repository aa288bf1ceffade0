namespace Game.Platform.Sponsors;

/// <summary>What the service says of a request. Codes that it has not named yet are passed on as numbers.</summary>
public enum CPSResultCode
{
    Success = 1,
    Null = 0,
    Failed = -1,
    ParameterEmpty = -2,
    Blocked = -3,
    NoMatchConfirmCode = -4,
    YouAreNotOwner = -5,
    DuplicateKey = -6,
    PasswordNotMatch = -7,
    CreatorIsNull = -100,
    CreatorGameIsNull = -101,
    GameServerIsNull = -200,
    GameIsNull = -300,
    SponsorIsNull = -400,
    PaymentIsNull = -500,
    UnknownSession = -800,
    NotMatchIdOrPassword = -9999,
    UnDefinedCPSResultCode = int.MinValue,
}

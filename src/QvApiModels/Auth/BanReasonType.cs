namespace QvApiModels.Auth;

/// <summary>Chooses the text that a banned player reads.</summary>
public enum BanReasonType
{
    PolicyViolation = 0,
    IllegalProgram = 1,
    DataForgery = 2,
    BugAbusing = 3,
    AbnormalPayment = 4,
    Abusing = 5,
}
